/*
 * Draws the steps from the invite page's content as a vertical track, with a round logo, a title
 * and a subtitle for each and dotted lines between them. The texts and logos come from
 * `useInvitePage`, so the number of steps isn't fixed here.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { useInvitePage } from './useInvitePage';

/** What happens after an invitation, step by step. */
export const InviteStepsTracker = () => {
  const { stepsTitle, steps } = useInvitePage();
  const { tint, quiet } = useRoles();
  // The line hangs below a step's marker, so the last step has none: three steps get two lines, at
  // index 0 and 1. The index in the key keeps two steps with the same title apart.
  return (
    <View style={styles.list}>
      <RoleText kind="heading" numberOfLines={1}>
        {stepsTitle}
      </RoleText>
      {steps.map(({ logo, title, subtitle }, index) => (
        <View key={`${index} ${title}`} style={styles.step}>
          <View style={styles.track}>
            <View style={[styles.marker, { backgroundColor: tint }]}>
              <KitImage resizeMode="contain" source={logo} style={styles.logo} />
            </View>
            {index < steps.length - 1 && (
              <View style={[styles.connector, { borderColor: quiet }]} testID="step_connector" />
            )}
          </View>
          <View style={styles.texts}>
            <RoleText numberOfLines={1}>{title}</RoleText>
            <RoleText kind="note" tone="quiet">
              {subtitle}
            </RoleText>
          </View>
        </View>
      ))}
    </View>
  );
};

/**
 * The line is a box without width whose left border is dotted. It fills what the marker leaves of
 * the track, and the track stretches with the texts beside it; `minHeight` keeps a piece of line
 * visible when these are short.
 */
const styles = StyleSheet.create({
  list: { gap: 4, paddingHorizontal: 24, paddingTop: 28 },
  step: { flexDirection: 'row', gap: 14, marginTop: 8 },
  track: { alignItems: 'center', minHeight: scale(56) },
  marker: {
    width: scale(32),
    height: scale(32),
    borderRadius: scale(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  logo: { width: scale(20), height: scale(20) },
  connector: { flex: 1, width: 0, marginTop: 4, borderLeftWidth: 2, borderStyle: 'dotted' },
  texts: { flex: 1, gap: 2, paddingTop: 4, paddingBottom: 8 },
});
