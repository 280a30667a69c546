/*
 * Gives the shared ActionButton the one look of the calculators' main button.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';

type PrimaryButtonProps = Pick<ComponentProps<typeof ActionButton>, 'title' | 'onPress' | 'testID'>;

/**
 * The look comes after the spread props, so it wins, and the props type lets callers set only
 * title, press and testID.
 */
export const PrimaryButton = (props: PrimaryButtonProps) => (
  <ActionButton
    {...props}
    backgroundColor={COLORS.purple}
    containerStyle={styles.button}
    titleStyle={styles.title}
  />
);

const styles = StyleSheet.create({
  button: { height: 48, borderRadius: 8 },
  title: { fontSize: 16 },
});
