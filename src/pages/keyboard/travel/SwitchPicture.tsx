import css from './travel.module.css'

/** How far the drawn key sinks. */
export const KEY_TRAVEL = 42

/** The part of a switch that sinks, in its place at rest. */
export const KeyCap = () => (
  <>
    <path className={css.stem} d="M36 52h20v56H36z" />
    <path className={css.cap} d="M18 14h56q5 0 6 5l9 34q2 7-6 7H9q-8 0-6-7l9-34q1-5 6-5z" />
    <path className={css.capTop} d="M20 18h52q3 0 4 3l4 20H12l4-20q1-3 4-3z" />
  </>
)

export const SwitchHousing = () => (
  <>
    <path className={css.housing} d="M14 110h64l6 16v30q0 6-6 6H14q-6 0-6-6v-30z" />
    <path className={css.plate} d="M2 126h88" />
  </>
)
