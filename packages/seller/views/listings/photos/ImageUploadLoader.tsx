import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { RingLoader } from '@tavreno/common/ui/loaders/RingLoader';

/** Lies over what is on the screen while photos go up. */
export const ImageUploadLoader = (props: ComponentProps<typeof RingLoader>) => (
  <RingLoader containerStyle={styles.cover} {...props} />
);

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    bottom: 90,
    width: '100%',
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
