/*
 * Draws the small line about a listing's expiry, with a warning sign where it is due. expiryLineOf
 * supplies the text and a look, and that look picks both the text colour and the background.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { expiryLineOf, type ExpiryLook, type OwnerCardFacts } from './ownerCardFacts';
import { renderCardText } from './renderCardText';

/**
 * Typed by ExpiryLook, so a new look does not compile until it has a colour. It needs a style of
 * the same name below as well.
 */
const COLOURS: Readonly<Record<ExpiryLook, string>> = {
  paid: ROLES.light.accent,
  expiry: ROLES.light.text,
  soon: ROLES.light.danger,
  plain: ROLES.light.quiet,
};

/** Until when a listing, or its package, lasts. A sign warns of an end that is near. */
export const ExpiryLine = ({ facts, isCompact }: { facts: OwnerCardFacts; isCompact: boolean }) => {
  const line = expiryLineOf(facts, isCompact);
  const isUrgent = facts.isExpired || facts.isExpiringSoon;
  // Text and sign are independent: an urgent listing without a line still shows the sign alone,
  // and a line that is not urgent shows no sign.
  if (!line && !isUrgent) return null;
  return (
    <View style={[styles.line, line && styles[line.look]]}>
      {isUrgent && <TriangleAlert color={ROLES.light.danger} size={12} testID="expiryAlert" />}
      {line && (
        <View style={styles.text}>
          {renderCardText(line.text, { fontSize: 12, color: COLOURS[line.look] })}
        </View>
      )}
    </View>
  );
};

const wrapper = { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 };

/**
 * The last four names must match the looks, since the component reads styles[line.look]. Plain
 * stays empty, so its text gets neither padding nor background.
 */
const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  text: { flexShrink: 1 },
  paid: { ...wrapper, backgroundColor: ROLES.light.tint },
  expiry: { ...wrapper, backgroundColor: ROLES.light.inset },
  soon: { ...wrapper, backgroundColor: VELTO_COLORS.lightOrange5 },
  plain: {},
});
