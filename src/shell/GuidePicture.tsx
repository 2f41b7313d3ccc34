/*
 * Draws the steps of the installation as small mock windows made of markup. GuidePicture takes the
 * function for its step out of pictures and calls it; the functions put together Window, Row,
 * Lines and Target. Nothing in them reacts to a press, and the role of an image with one label
 * stands for the whole content.
 */
import type { ReactNode } from 'react'
import IconPointer from '~icons/mingcute/cursor-fill'
import IconFile from '~icons/mingcute/file-line'
import IconError from '~icons/mingcute/close-circle-fill'
import IconReload from '~icons/mingcute/refresh-1-line'
import { platformInfo } from '@/common/platform-info'
import { fillIn, getString, type TextKey } from '@/languages/strings'
import styles from './guide-picture.module.css'

/** Where the user has to press. */
const Target = ({ children }: { children: ReactNode }) => (
  <b className={styles.target}>
    {children}
    <IconPointer />
  </b>
)

/**
 * Stands for text that needn't be read: each number is the width of one bar in percent, so [40,
 * 30] gives two bars. The index will do as key because the lists are fixed.
 */
const Lines = ({ widths }: { widths: number[] }) =>
  widths.map((width, i) => <i key={i} style={{ width: `${width}%` }} />)

const Window = ({ name, children }: { name: string; children: ReactNode }) => (
  <div className={styles.window}>
    <header>{name}</header>
    {children}
  </div>
)

/** The installer speaks English on every system. */
const Installer = ({ button, lines }: { button: string; lines: number[] }) => (
  <Window name="IOT Setup">
    <Lines widths={lines} />
    <footer>
      <span>Cancel</span>
      <Target>{button}</Target>
    </footer>
  </Window>
)

/**
 * Without a name the row begins directly with its children.
 */
const Row = ({ name, children }: { name?: string; children: ReactNode }) => (
  <p>
    {name}
    {children}
  </p>
)

/** Only the button for the user's own system can be pressed. */
const DownloadRow = ({ name, isOwn }: { name: TextKey; isOwn: boolean }) => (
  <Row name={getString(name)}>{isOwn ? <Target>{getString('下载')}</Target> : <span>{getString('下载')}</span>}</Row>
)

/**
 * The position is the step, so the order matters: step 2 draws the installer with "Next >" and is
 * labelled as 3. Valid steps are 0 to 6; any other finds no function to call and throws. The
 * entries are functions so that texts, platform and document title are read when drawn, not when
 * the module loads. In the first one any platform but mac gets its pointer in the Windows row.
 */
const pictures: (() => ReactNode)[] = [
  () => (
    <Window name={getString('下载驱动支持')}>
      <DownloadRow name="IOTPrompt_Windows" isOwn={platformInfo.platform !== 'mac'} />
      <DownloadRow name="IOTPrompt_Mac" isOwn={platformInfo.platform === 'mac'} />
    </Window>
  ),
  () => (
    <Window name={getString('下载内容')}>
      <Row>
        <IconFile />
        <Target>iot_v222.exe</Target>
      </Row>
      <Lines widths={[40, 30]} />
    </Window>
  ),
  () => <Installer button="Next >" lines={[70, 92, 55]} />,
  () => <Installer button="Install" lines={[50, 84, 84]} />,
  () => <Installer button="Finish" lines={[62, 40]} />,
  () => (
    <Window name={document.title}>
      <div className={styles.address}>
        <Target>
          <IconReload />
        </Target>
        <i />
      </div>
      <Lines widths={[88, 60]} />
    </Window>
  ),
  () => (
    <Window name="IOT Setup">
      <Row>
        <IconError className={styles.error} />
        <small>VCRUNTIME140.dll</small>
      </Row>
      <footer>
        <span>OK</span>
      </footer>
    </Window>
  ),
]

/** What the user sees at a step of the installation, and where to press. Steps count from 0. */
export const GuidePicture = ({ step }: { step: number }) => (
  <div
    className={styles.picture}
    role="img"
    aria-label={fillIn(getString('IOT安装指引步骤{step}截图'), { step: step + 1 })}
  >
    {pictures[step]()}
  </div>
)
