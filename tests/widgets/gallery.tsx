/*
 * Lays out the kit's widgets in captioned rows, with fixed sample data and a little local state,
 * so that their looks and reactions can be seen on one page. Gallery stacks the sections, and its
 * ground argument picks the test id and either a white background or white text. Sections take no
 * props and share no state, so each can be changed alone. Inside a section, related widgets are
 * usually driven by the same state value, so using one moves the others and shows whether they
 * agree.
 */
import { type ReactNode, useRef, useState } from 'react'
import { foreign } from '@/common/foreign-text'
import { BasicKeyCell } from '@/keyboards/BasicKeyCell'
import { ChoiceButton } from '@/kit/ChoiceButton'
import { ChoiceGroup } from '@/kit/ChoiceGroup'
import { ColorSwatchButton } from '@/kit/ColorSwatchButton'
import { DataTable } from '@/kit/DataTable'
import { DialogButtonRow, DialogCancelButton, DialogConfirmButton } from '@/kit/DialogButtons'
import { DropDown } from '@/kit/DropDown'
import { LanguageDropDownButton } from '@/kit/DropDownButtons'
import { MacroGridView, UserDataGridView } from '@/kit/Grids'
import { ImagePreviewOverlay } from '@/kit/ImagePreviewOverlay'
import { IntegerInput } from '@/kit/IntegerInput'
import { LightColorPicker } from '@/kit/LightColorPicker'
import { LightParamPanel } from '@/kit/LightParamPanel'
import { ModalShell } from '@/kit/ModalShell'
import { NumberStepperInput } from '@/kit/NumberStepperInput'
import { LoadingPicture } from '@/kit/LoadingPicture'
import { PageLayout } from '@/kit/PageLayout'
import { FrameTiles, PictureStrip } from '@/kit/PictureStrip'
import { PillButton, ResetButton } from '@/kit/PillButton'
import { ProgressRing } from '@/kit/ProgressRing'
import { QuantizedSlider } from '@/kit/QuantizedSlider'
import { RadioButtonWithLabel } from '@/kit/RadioButtonWithLabel'
import { Question } from '@/kit/Question'
import { ReportDialog } from '@/kit/ReportDialog'
import { SaveToMyWorksDialog } from '@/kit/SaveToMyWorksDialog'
import { SelectBox } from '@/kit/SelectBox'
import { SettingRow } from '@/kit/SettingRow'
import { SettingsCard } from '@/kit/SettingsCard'
import { ShareDialog } from '@/kit/ShareDialog'
import { Menu_左侧导航按钮 } from '@/kit/SideNavigationButton'
import { SkeletonPlaceholder } from '@/kit/SkeletonPlaceholder'
import { StandardButton, SvgStateButton } from '@/kit/StateButton'
import { MainTab, SecondaryTab, UnderlineTab } from '@/kit/Tabs'
import { SectionTitle, SvgTextLabel } from '@/kit/Texts'
import { ToggleSwitch } from '@/kit/ToggleSwitch'
import { Tooltip } from '@/kit/Tooltip'
import { SvgVerticalTravelSlider, travelSliderSet } from '@/kit/travel-slider-set'
import { WorkPicture } from '@/kit/WorkPicture'
import { WorksItemMenu } from '@/kit/WorksItemMenu'
import { TravelDistanceSettings } from '@/spare/travel-distance-settings'
import { IconGridView, KeyGridView, LayerDropDownButton, ScrollGridView, TextLabel } from '@/spare/widgets'

/**
 * Children are flex items that wrap, so a widget that takes its size from its parent needs a sized
 * div around it, as several callers provide.
 */
const Row = ({ name, children }: { name: string; children: ReactNode }) => (
  <section style={{ margin: '0 0 24px' }}>
    <small>{name}</small>
    <div style={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 24, marginTop: 8 }}>{children}</div>
  </section>
)

/**
 * The const assertion keeps the literal types, which lets each entry be passed as the label's type
 * prop instead of a plain string. Entries also serve as React keys, so they must stay distinct.
 */
const textKinds = ['小标题', '正文内容', '正文内容_黑底白字', '提示文本', '辅助内容', '一级标题栏_高亮'] as const
/**
 * Each string is at once id, label and stored value in Buttons, so duplicates would mark two
 * options as current.
 */
const languages = ['One', 'Two', 'A long name']

/**
 * Holds no state. The progress values 0, 40 and 100 cover both ends and a point between, and
 * double as keys.
 */
function Texts() {
  return (
    <>
      <Row name="Texts">
        {textKinds.map(type => (
          <SvgTextLabel key={type} type={type} text={`Words 文字 ${type}`} />
        ))}
        <TextLabel text="A label" />
        <SectionTitle text="A section" />
      </Row>
      <Row name="Placeholders and progress">
        <SkeletonPlaceholder width={120} height={40} />
        <SkeletonPlaceholder variant="circular" width="own" height="own" animation="wave" />
        <SkeletonPlaceholder variant="text" width="own" height="own" lines={3} />
        {[0, 40, 100].map(progress => (
          <ProgressRing key={progress} progress={progress} />
        ))}
        <div style={{ width: 200 }}>
          <LoadingPicture />
        </div>
      </Row>
    </>
  )
}

/**
 * A component of its own, so that the ref and the open flag belong to this one button. The span
 * encloses both button and tooltip, and is what the tooltip is given as its trigger.
 */
function TooltipSample() {
  // Null until the span is mounted; the tooltip therefore receives the ref object and not the
  // element, which would still be missing on the first render.
  const trigger = useRef<HTMLSpanElement>(null)
  const [isShown, setShown] = useState(false)
  return (
    <span ref={trigger}>
      <StandardButton text="Tooltip" onClick={() => setShown(!isShown)} />
      <Tooltip text={['What this is for', 'and what to mind']} visible={isShown} triggerRef={trigger} />
    </span>
  )
}

/**
 * The drop-down and both select boxes read and write the same choice, so picking in one changes
 * the text of the others, the disabled box included.
 */
function Buttons() {
  // The trigger toggles this flag, while the list's own close request only ever sets it to false.
  const [isOpen, setOpen] = useState(false)
  // Must equal an entry of languages, or no option would start out as current.
  const [chosen, choose] = useState('A long name')
  // Undefined until a Keep action runs, and React renders nothing for undefined, so the text at
  // the row's end appears only after that.
  const [kept, keep] = useState<string>()
  // Every action closes over its own text, so Keep on "Two" shows "Kept: Two" and leaves the
  // chosen value alone.
  const choices = languages.map(text => ({ id: text, text, action: { text: 'Keep', onClick: () => keep(text) } }))
  // Worked out again on each render; with distinct entries, exactly one is current while the
  // chosen value is among them.
  const options = languages.map(label => ({ id: label, label, isCurrent: label === chosen }))
  return (
    <>
      <Row name="Buttons">
        <StandardButton text="Action" />
        <StandardButton text="Disabled" disabled />
        <SvgStateButton type="选项" text="Option" />
        <SvgStateButton type="选项" text="Chosen" isCurrent />
        <SvgStateButton type="选项" text="Disabled" disabled />
        <PillButton text="Pill" />
        <ResetButton text="Reset" />
        <ResetButton text="Disabled" disabled />
        <TooltipSample />
      </Row>
      <Row name="Drop-down lists">
        <LayerDropDownButton text="1" />
        <LayerDropDownButton text="2" disabled />
        <LanguageDropDownButton text="Deutsch" isCurrent={false} />
        <DropDown isOpen={isOpen} onClose={() => setOpen(false)} options={options} onSelect={choose}>
          <LanguageDropDownButton text={chosen} isCurrent={isOpen} onClick={() => setOpen(!isOpen)} />
        </DropDown>
        <SelectBox label="Language" value={chosen} options={choices} onChange={choose} />
        <SelectBox value={chosen} options={choices} onChange={choose} disabled />
        {kept && `Kept: ${kept}`}
      </Row>
    </>
  )
}

/**
 * Each control appears first disabled, then enabled, on the same state, so using an enabled one
 * also updates its disabled twin. The elements sit in arrays, hence a key on each.
 */
function Choices() {
  // The radio pair reads this flag and its negation, so exactly one is selected: true selects
  // "One", false "Other". The choice button and the switch change the same flag and so move the
  // radios too.
  const [isOn, setOn] = useState(true)
  // Shared by the stepper and the integer input, which state the range 1 to 10 separately; change
  // both together and keep the start value inside.
  const [number, setNumber] = useState(5)
  return (
    <Row name="Choices">
      {[true, false].map(disabled => [
        <RadioButtonWithLabel
          key={`one ${disabled}`}
          text={foreign('One')}
          isSelected={isOn}
          disabled={disabled}
          onClick={() => setOn(true)}
        />,
        <RadioButtonWithLabel
          key={`other ${disabled}`}
          text={foreign('Other')}
          isSelected={!isOn}
          disabled={disabled}
          onClick={() => setOn(false)}
        />,
        <ChoiceButton key={`choice ${disabled}`} isCurrent={isOn} disabled={disabled} onClick={() => setOn(!isOn)}>
          Choice
        </ChoiceButton>,
        <ToggleSwitch key={`switch ${disabled}`} value={isOn} disabled={disabled} onChange={setOn} />,
        <NumberStepperInput
          key={`number ${disabled}`}
          label="Number"
          value={number}
          range={{ min: 1, max: 10 }}
          disabled={disabled}
          onChange={setNumber}
        />,
      ])}
      <IntegerInput value={number} min={1} max={10} unit="ms" width={160} onChange={setNumber} />
    </Row>
  )
}

/**
 * Two entries are referred to by their text in Groups: "Usual" is the initial size and "Large" is
 * the disabled cell. Five entries in two columns fill rows of 2, 2 and 1.
 */
const sizes = ['Tiny', 'Small', 'Usual', 'Large', 'Huge']

/** In two columns, so that the arrow keys have somewhere to go. */
function Groups() {
  // Holds the text of the pressed cell, so choosing "Tiny" releases "Usual" in the same render.
  const [size, setSize] = useState('Usual')
  return (
    <Row name="Groups of choices">
      <ChoiceGroup label="Size" style={{ display: 'grid', gridTemplateColumns: '1fr 1fr', gap: 8 }}>
        {sizes.map(text => (
          <BasicKeyCell
            key={text}
            text={text}
            press={text === size}
            disabled={text === 'Large'}
            onClick={() => setSize(text)}
          />
        ))}
      </ChoiceGroup>
    </Row>
  )
}

/**
 * Taken out once at module level, so the component identities stay the same between renders and
 * the sliders are not remounted.
 */
const { RT_Press, RT_Release, RT_Stab, DeadZone, TopDeadZone } = travelSliderSet
const { Press, Release } = TravelDistanceSettings

/**
 * All sliders show one value, so dragging any enabled one moves the rest. For the upright ones,
 * the mapping moves each element's key to the wrapper div, since that is the list item React
 * compares.
 */
function Sliders() {
  // Runs from 0 to 1, to match the max in the shared props; 0.5 is also a multiple of the 0.25
  // step used by the quantized sliders.
  const [value, setValue] = useState(0.5)
  // The text is the plain number with its unit, not rounded: 0.5 gives "0.5mm".
  const slider = { value, onChange: setValue, max: 1, str: `${value}mm` }
  // Adds the same number under a second name, which the Press and Release sliders are given
  // besides value.
  const travel = { ...slider, travelDistance: value }
  // RT_Stab works on a scale of 0 to 100, so the value is converted both ways: 0.5 goes in as 50,
  // and a change to 75 is stored as 0.75.
  return (
    <>
      <Row name="Sliders">
        <RT_Press {...slider} showTextAlways />
        <RT_Release {...slider} />
        <RT_Press {...slider} disabled />
        <QuantizedSlider {...slider} step={0.25} showValue rangeMinLabel="slow" rangeMaxLabel="fast" />
        <QuantizedSlider {...slider} step={0.25} inactiveSplitAt={0.75} inactiveColorAbove="#ff5555" />
        <QuantizedSlider {...slider} step={0.25} disabled />
        <div style={{ width: 400, paddingBottom: 20 }}>
          <RT_Stab value={value * 100} max={100} step={25} onChange={value => setValue(value / 100)} />
        </div>
      </Row>
      <Row name="Upright sliders">
        {[
          <DeadZone key="dead zone" {...slider} />,
          <TopDeadZone key="top dead zone" {...slider} />,
          <SvgVerticalTravelSlider key="travel" {...slider} 死区Value={0.2} />,
          <Press key="press" {...travel} deadzone={0.2} />,
          <Release key="release" {...travel} deadzone={0.2} />,
          <Press key="locked" {...travel} disabled />,
        ].map(slider => (
          <div key={slider.key} style={{ height: 160 }}>
            {slider}
          </div>
        ))}
      </Row>
    </>
  )
}

/**
 * The three tab lists share one index, so a click on "Light" in any of them marks the second tab
 * in all three.
 */
function Tabs() {
  const [current, setCurrent] = useState(0)
  // Called as a plain function that returns elements, not rendered as a component. The parameter
  // has the type of MainTab, so the other tab kinds must accept the same props.
  const each = (Tab: typeof MainTab) =>
    ['Keys', 'Light'].map((text, i) => (
      <Tab key={text} text={text} isCurrent={i === current} onClick={() => setCurrent(i)} />
    ))
  // An index is enough as key here because the list of tab kinds never changes order or length.
  return (
    <Row name="Tabs and menu">
      {[MainTab, SecondaryTab, UnderlineTab].map((Tab, i) => (
        <div key={i} role="tablist" style={{ display: 'flex', gap: 16 }}>
          {each(Tab)}
        </div>
      ))}
      <div>
        <Menu_左侧导航按钮 text="Keyboard" icon="键盘设置" isCurrent onClick={() => {}} />
        <Menu_左侧导航按钮 text="More" icon="更多" isCurrent={false} onClick={() => {}} />
      </div>
    </Row>
  )
}

/**
 * A single string names the open dialog, so two can't be open at once. Save, share and report stay
 * mounted and are told whether to show; the question and the name dialog are mounted only while
 * open, so the name input starts empty each time.
 */
function Dialogs() {
  // The empty string matches none of the names compared below. Each button must set exactly the
  // name its dialog is compared with.
  const [open, setOpen] = useState('')
  // Serves cancelling and confirming alike, as nothing entered here is stored. The report handler
  // differs: it resolves to false and leaves the open state alone.
  const close = () => setOpen('')
  return (
    <Row name="Dialogs">
      <StandardButton text="Open a dialog" onClick={() => setOpen('any')} />
      <StandardButton text="Save" onClick={() => setOpen('save')} />
      <StandardButton text="Share" onClick={() => setOpen('share')} />
      <StandardButton text="Report" onClick={() => setOpen('report')} />
      <StandardButton text="Ask" onClick={() => setOpen('question')} />
      <SaveToMyWorksDialog type="image" visible={open === 'save'} onClose={close} onSave={close} />
      <ShareDialog type="light" name="Waves" show={open === 'share'} onCancel={close} onConfirm={close} />
      <ReportDialog isOpen={open === 'report'} onClose={close} onReport={async () => false} />
      {open === 'question' && <Question text="Begin anew?" answer="Begin" onClose={close} onConfirm={close} />}
      {open === 'any' && (
        <ModalShell title="Name it" onClose={close} onConfirm={close}>
          <p>The name is shown in your list.</p>
          <label>
            Name
            <input />
          </label>
          <DialogButtonRow>
            <DialogCancelButton onClick={close}>Cancel</DialogCancelButton>
            <DialogConfirmButton onClick={close}>OK</DialogConfirmButton>
          </DialogButtonRow>
        </ModalShell>
      )}
    </Row>
  )
}

/**
 * Elements are immutable descriptions, so this one array can be placed in several grids, and React
 * makes separate instances in each. Labels run from 1 to 8, keys from 0 to 7.
 */
const cells = Array.from({ length: 8 }, (_, i) => <StandardButton key={i} text={`${i + 1}`} w={44} h={32} />)

/**
 * Everything is fixed: the switches keep their values and the handlers given do nothing. The sized
 * divs bound the grids and the page layout.
 */
function Frames() {
  // Title and key are the same, so the currentTab passed below has to be one of these titles.
  const tabs = ['Keys', 'Light'].map(title => ({ key: title, title }))
  return (
    <Row name="Frames">
      <SettingsCard
        title="A card"
        showQ
        titletooltip={['What it sets']}
        titleRightBtn
        titleRightBtnText="Reset"
        h={200}
      >
        <KeyGridView>{cells}</KeyGridView>
        <IconGridView>{cells}</IconGridView>
      </SettingsCard>
      <div style={{ width: 300 }}>
        <SettingRow name="A setting" help="What it sets">
          <ToggleSwitch value />
        </SettingRow>
        <SettingRow name="Another" hint="What it sets">
          <ToggleSwitch value={false} />
        </SettingRow>
      </div>
      <LightParamPanel type="light" />
      <LightColorPicker />
      <ColorSwatchButton label="Pen" color={0x7184f1} onChange={() => {}} />
      <div style={{ width: 460, height: 160 }}>
        <ScrollGridView>{cells}</ScrollGridView>
      </div>
      <div style={{ width: 460 }}>
        <MacroGridView>{cells}</MacroGridView>
        <UserDataGridView columns={[{ width: '1fr' }, { width: '60px' }]}>{cells.slice(0, 4)}</UserDataGridView>
      </div>
      <div style={{ width: 700, height: 440 }}>
        <PageLayout tabs={tabs} currentTab="Keys" onTabChange={() => {}} showMask maskProgress={0.4}>
          A page that waits
        </PageLayout>
      </div>
    </Row>
  )
}

/**
 * Encoding is needed because a raw "#" in a colour would end the data URL and start a fragment.
 * The circle names no centre, so it sits at 0,0, and the 9 by 9 view shows the quarter of it that
 * spreads from the top left corner.
 */
const dot = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><circle r="9" fill="${colour}"/></svg>`)}`

/**
 * One index selects the frame tile, the strip picture, the enlarged preview and the first work
 * picture. Both the button and that work picture open the preview.
 */
function Strips() {
  // Indexes both the delays and the pictures, so the two lists must stay equally long, three each
  // here.
  const [current, setCurrent] = useState(0)
  // An edit makes a new array through with(), which React needs to notice the change: 60 at index
  // 1 gives [100, 60, 0]. An index outside the array would throw a RangeError.
  const [delays, setDelays] = useState([100, 40, 0])
  // The overlay has no separate visible flag: it gets a preview object while this is true and
  // undefined otherwise.
  const [isShown, setShown] = useState(false)
  const pictures = ['red', 'lime', 'blue'].map(dot)
  return (
    <Row name="Strips">
      <FrameTiles
        delays={delays}
        current={current}
        onSelect={setCurrent}
        onDelay={(at, delay) => setDelays(delays => delays.with(at, delay))}
      />
      <PictureStrip pictures={pictures} current={current} onSelect={setCurrent} maxWidth={400} />
      <StandardButton text="Enlarge" onClick={() => setShown(true)} />
      <ImagePreviewOverlay
        preview={isShown ? { w: 200, h: 100, src: pictures[current] } : undefined}
        onClick={() => setShown(false)}
      />
      <WorkPicture src={pictures[current]} isPending={false} onClick={() => setShown(true)} />
      <WorkPicture isPending />
      <WorkPicture isPending={false} />
    </Row>
  )
}

/**
 * At three per page, 30 works make ten pages. Ids start at "0" but titles at "Work 1".
 */
const works = Array.from({ length: 30 }, (_, i) => ({ id: `${i}`, title: `Work ${i + 1}` }))
/**
 * The key "title" matches a field of the works, while "more" matches none and so brings its own
 * render function.
 */
const columns = [
  { key: 'title', title: 'Name', width: '1fr' },
  {
    key: 'more',
    title: 'More',
    width: '80px',
    // Ignores its row, so every row gets the same two menu items.
    render: () => <WorksItemMenu menuItems={['rename', 'edit']} onSelect={() => {}} />,
  },
]

/**
 * Covers full, empty and absent data, then loading without data and refreshing with it. The first
 * three get the keys "30", "0" and "undefined", which differ only because the lengths do.
 */
const Tables = () => (
  <Row name="Tables">
    {[works, [], undefined].map(dataSource => (
      <div key={`${dataSource?.length}`} style={{ width: 400, color: 'var(--color-text)', background: 'white' }}>
        <DataTable columns={columns} dataSource={dataSource} pageSize={3} whenEmpty="No works" onRetry={() => {}} />
      </div>
    ))}
    <div style={{ width: 400, background: 'white' }}>
      <DataTable columns={columns} pageSize={3} isLoading />
    </div>
    <div style={{ width: 400, color: 'var(--color-text)', background: 'white' }}>
      <DataTable columns={columns} dataSource={works} pageSize={3} isRefreshing />
    </div>
  </Row>
)

/** Every widget of the kit in each of its states, on one of the two grounds that pages have. */
export const Gallery = ({ ground }: { ground: 'white' | 'dark' }) => (
  <article
    data-testid={ground}
    style={{ padding: 40, ...(ground === 'white' ? { background: 'white' } : { color: 'white' }) }}
  >
    <Texts />
    <Buttons />
    <Choices />
    <Groups />
    <Sliders />
    <Tabs />
    <Dialogs />
    <Frames />
    <Strips />
    <Tables />
  </article>
)
