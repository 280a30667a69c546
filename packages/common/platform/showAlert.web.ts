/** The browser names the buttons itself. */
export const showAlert = (
  title: string,
  message: string,
  buttons: { text: string; onPress?: () => void }[],
): void => {
  const agrees = window.confirm([title, message].filter(Boolean).join('\n\n'));
  buttons.at(agrees ? -1 : 0)?.onPress?.();
};
