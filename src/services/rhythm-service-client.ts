/*
 * Talks to the sound analysis program over its local port: lists audio devices, reads and changes
 * the configuration, and opens the data stream. Failed single calls are caught here, so callers
 * get an empty list, undefined or false. The last known configuration is kept between calls.
 */
import { create, type MessageInitShape } from '@bufbuild/protobuf'
import { type CallOptions, type Client, createClient, type Transport } from '@connectrpc/connect'
import { rhythmPort } from '@/common/local-ports'
import { logged } from '@/common/logged'
import { callLimit } from './local-service'
import { localTransport } from './local-transport'
import {
  type AudioDevice,
  type Configuration,
  ConfigurationSchema,
  RhythmAnalysisService,
} from './messages/rhythm_analysis_pb'

/** The program that listens to the computer's sound. */
export class RhythmServiceClient {
  private static instance?: RhythmServiceClient

  static getInstance(): RhythmServiceClient {
    return (this.instance ??= new RhythmServiceClient(localTransport(rhythmPort)))
  }

  /** What the program is known to be set to. */
  configuration?: Configuration

  private readonly service: Client<typeof RhythmAnalysisService>

  constructor(transport: Transport) {
    this.service = createClient(RhythmAnalysisService, transport)
  }

  async getListAudioDevices(): Promise<AudioDevice[]> {
    const reply = await this.service.listAudioDevices({}, callLimit()).catch(logged())
    return reply?.devices ?? []
  }

  async getConfiguration(): Promise<Configuration | undefined> {
    // A failed read also clears what an earlier one had stored.
    return (this.configuration = await this.service.getConfiguration({}, callLimit()).catch(logged()))
  }

  /** Changes the given settings and leaves the others. Answers whether the program took them. */
  async setConfiguration(changes: MessageInitShape<typeof ConfigurationSchema>): Promise<boolean> {
    const reply = await this.service.configure(changes, callLimit()).catch(logged())
    if (!reply?.success) return false
    // The merge is shallow: a nested setting in the changes replaces the stored one whole. It runs
    // only after the program has accepted them.
    this.configuration = create(ConfigurationSchema, { ...this.configuration, ...changes })
    return true
  }

  /**
   * An arrow property keeps `this` when handed on as a bare function. No call limit applies, since
   * a stream outlasts it.
   */
  getStream = (options: CallOptions) => this.service.streamData({}, options)
}
