/** Opens the phone's share sheet with a PNG, given in base64. Whoever closes it has shared nothing, which is no failure. */
export const sharePicture = async (title: string, picture: string): Promise<void> => {
  const { default: sheet } = await import('react-native-share');
  await sheet.open({
    title,
    type: 'image/png',
    url: `data:image/png;base64,${picture}`,
    failOnCancel: false,
  });
};
