/*
 * Draws a row with a back button, a title that takes the free width and, when a note is given, a
 * quiet text at the end such as "2 of 2"; the button takes its colour from the current theme
 * roles.
 */
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';

interface RequirmentGatheringHeaderProps {
  headerName: string;
  /**
   * Without it a press on the back button runs EMPTY_STATE.METHOD; the button is drawn either way.
   */
  onCross?: () => void;
  /** Which of the steps it is. */
  note?: string;
}

/** For a `Screen`, which keeps it below the system's bar. */
export const RequirmentGatheringHeader = ({
  headerName,
  onCross = EMPTY_STATE.METHOD,
  note,
}: RequirmentGatheringHeaderProps) => {
  const { text } = useRoles();
  return (
    <View style={styles.bar}>
      <HeaderBackButton color={text} onPress={onCross} style={styles.back} />
      <RoleText kind="heading" style={styles.title}>
        {headerName}
      </RoleText>
      {note && (
        <RoleText kind="note" tone="quiet">
          {note}
        </RoleText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 16 },
  back: { marginLeft: 0 },
  title: { flex: 1, fontSize: 18, lineHeight: 24 },
});
