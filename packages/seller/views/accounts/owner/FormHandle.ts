/** What the button at the foot of the page does with the form above it. */
export interface FormHandle {
  /** Goes on, or marks what is missing. Answers whether it went on. */
  submit(): boolean;
}
