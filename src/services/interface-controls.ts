interface Control<State> {
  state: State
  /** Whether the manager knows it, once it has answered. */
  told: Promise<boolean>
  /** The number of the last change to each state. */
  changes: Map<State, number>
}

/**
 * One thing that the IoT manager is told of each interface in use: changes in their order, and the last ones again when
 * a new manager runs. What was said again before a slow manager has heard it is left out.
 */
export class InterfaceControls<State> {
  private readonly controls = new Map<string, Control<State>>()
  private count = 0

  constructor(private readonly tell: (devicePath: string, state: State) => Promise<boolean>) {}

  stateOf(devicePath: string): State | undefined {
    return this.controls.get(devicePath)?.state
  }

  set(devicePath: string, state: State): Promise<boolean> {
    const known = this.controls.get(devicePath)
    if (known?.state === state) return known.told
    const control = known ?? { state, told: Promise.resolve(false), changes: new Map() }
    this.controls.set(devicePath, control)
    control.state = state
    return this.send(devicePath, control)
  }

  repeat(): void {
    for (const [devicePath, control] of this.controls) void this.send(devicePath, control)
  }

  /** The interface is gone. */
  forget(devicePath: string): void {
    this.controls.delete(devicePath)
  }

  private send(devicePath: string, control: Control<State>): Promise<boolean> {
    const { state, changes } = control
    const number = ++this.count
    changes.set(state, number)
    control.told = control.told.then(() => changes.get(state) === number && this.tell(devicePath, state))
    return control.told
  }
}
