/** Several answers of the host are JSON text on Android and a record on iOS. Throws when the text can't be read. */
export const readHostAnswer = (answer: unknown): unknown =>
  typeof answer === 'string' ? JSON.parse(answer) : answer;
