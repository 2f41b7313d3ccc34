/** The colours of a button that few need, and that nobody should press in passing. */
export const quietButton = {
  defaultBackgroundColor: 'var(--color-line)',
  hoverBackgroundColor: 'var(--color-background-not-selected)',
}
