/*
 * Draws one switch with its title and a line on what turning it would do. It holds no state: the
 * position comes from isOn, and a press merely calls onMark or onUnmark, so the parent must pass a
 * new isOn for the switch to move.
 */
import { StyleSheet, View } from 'react-native';
import { ToggleSwitch } from '@tavreno/common/ui/choices/ToggleSwitch';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { TURNING, ON, OFF } = SELLER_CONSTANTS;

interface MarkRowProps {
  /**
   * Serves as the heading and also as the label of the switch.
   */
  title: string;
  /** What the other position of the switch is for. */
  content: string;
  /**
   * The text names the opposite position: while this is true it reads OFF, and content has to
   * match that.
   */
  isOn: boolean;
  /**
   * Called when the press asks for on; onUnmark when it asks for off.
   */
  onMark: () => void;
  onUnmark: () => void;
  testID: string;
}

/** A mark that a listing has or hasn’t. The switch moves once the listing has changed. */
export const MarkRow = ({ title, content, isOn, onMark, onUnmark, testID }: MarkRowProps) => (
  <Card style={styles.row}>
    <View style={styles.texts}>
      <RoleText kind="heading">{title}</RoleText>
      <RoleText tone="quiet">
        {TURNING}
        <RoleText style={styles.state}>{` ${isOn ? OFF : ON} `}</RoleText>
        {content}
      </RoleText>
    </View>
    <ToggleSwitch
      label={title}
      onPress={(isNowOn) => (isNowOn ? onMark() : onUnmark())}
      switchOn={isOn}
      testID={testID}
    />
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  texts: { flex: 1, rowGap: 4 },
  state: { fontFamily: FONTS.appFontMedium },
});
