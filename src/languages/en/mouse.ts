export default {
  // Stands before the number of a button that has no name.
  按钮: 'Button',
}
