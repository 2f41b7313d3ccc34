/** The look of a button that few need, and that nobody should press in passing. */
export const quietButton = {
  type: '选项',
  hoverBackgroundColor: 'var(--color-line)',
} as const
