/*
 * Shows a green tick, an optional title and text, and a button to go on, as the shared body of the
 * success modals. It knows nothing of the sheet around it: `onContinue` decides what happens next.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { commonStrings } from '../dashboardStrings';
import { TpGradientButton } from '../kit/TpGradientButton';

interface DoneContentProps {
  /**
   * An empty title or text is left out altogether, so the column shows no double gap where it
   * would have been.
   */
  title?: string;
  text?: string;
  /**
   * Runs about 300 ms after the last press, because `TpGradientButton` waits for the presses to
   * pause.
   */
  onContinue: () => void;
}

/** Something that the buyer asked for is done. */
export const DoneContent = ({ title = '', text = '', onContinue }: DoneContentProps) => (
  <View style={styles.content}>
    <CircleCheck color={COLORS.green_36} size={56} />
    {title !== '' && (
      <BaseText accessibilityRole="header" look={styles.title}>
        {title}
      </BaseText>
    )}
    {text !== '' && <BaseText look={styles.text}>{text}</BaseText>}
    <TpGradientButton
      isGradient
      onPress={onContinue}
      style={styles.button}
      testID="modalContinue"
      title={commonStrings.CONTINUE}
    />
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  title: { ...Titles.t16_500, color: COLORS.white, textAlign: 'center' },
  text: { ...SubTitles.s14_400, lineHeight: 20, color: COLORS.white, textAlign: 'center' },
  button: { alignSelf: 'stretch', height: 46, marginTop: 4 },
});
