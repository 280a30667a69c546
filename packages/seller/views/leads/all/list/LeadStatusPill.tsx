import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { statusColorsOf } from '../card/leadStatus';

interface LeadStatusPillProps {
  parentTag: string;
  childTag: string;
}

/** How far the seller has got, in the colours of the main status. Its text is dark where the border is a mere grey. */
export const LeadStatusPill = ({ parentTag, childTag }: LeadStatusPillProps) => {
  const { statusBorderColor: border, statusBgColor: backgroundColor } = statusColorsOf(parentTag);
  return (
    <View style={[styles.pill, { borderColor: border, backgroundColor }]} testID="leadStatus">
      <RoleText kind="note" style={{ color: border === COLORS.grey19 ? COLORS.black2 : border }}>
        {parentTag}
      </RoleText>
      {childTag !== '' && <RoleText style={[styles.more, { color: border }]}>{childTag}</RoleText>}
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 6,
  },
  more: { fontSize: 10, lineHeight: 12 },
});
