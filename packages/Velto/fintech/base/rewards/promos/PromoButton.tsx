/*
 * A small filled button shared by the promotion cards, which supply title, handler and test id.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { moderateScale } from '@tavreno/common/ui/theme/wholeScaling';

interface PromoButtonProps {
  title: string;
  onPress: () => void;
  testID: string;
}

/**
 * `title` is kept out of `rest`, so only the handler and test id reach `PressArea`. The fixed
 * props come after the spread and therefore win over anything in it.
 */
export const PromoButton = ({ title, ...rest }: PromoButtonProps) => (
  <PressArea {...rest} activeOpacity={0.7} debounceTime={500} style={styles.button}>
    <SimpleText fontType="medium" style={styles.title} text={title} type={textTypes.small} />
  </PressArea>
);

const styles = StyleSheet.create({
  button: {
    paddingHorizontal: moderateScale(14),
    paddingVertical: 9,
    borderRadius: 8,
    backgroundColor: COLORS.purple10,
  },
  title: { color: COLORS.white },
});
