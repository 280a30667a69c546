import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { CampaignSlot } from './campaignActions';
import { getCampaignDateList } from './campaignFigures';

interface AMCampaignDateDropdownProps {
  dateList: readonly CampaignSlot[];
  /** The place of the one that is shown. */
  selectedIndex: number;
  setSelectedIndex: (index: number) => void;
  showDateDropDownList: boolean;
  setDateListVisibility: (isShown: boolean) => void;
}

/** The days of a campaign, and the way to others of the same project. */
export const AMCampaignDateDropdown = ({
  dateList,
  selectedIndex,
  setSelectedIndex,
  showDateDropDownList,
  setDateListVisibility,
}: AMCampaignDateDropdownProps) => {
  const entries = getCampaignDateList(dateList);
  const selected = entries[selectedIndex];
  if (!selected) return null;
  const hasChoice = entries.length > 1;
  const Chevron = showDateDropDownList ? ChevronUp : ChevronDown;
  const choose = (id: number): void => {
    setDateListVisibility(false);
    setSelectedIndex(id);
  };
  return (
    <View>
      <PressArea
        accessibilityRole={hasChoice ? 'button' : 'text'}
        accessibilityState={hasChoice ? { expanded: showDateDropDownList } : undefined}
        disabled={!hasChoice}
        onPress={() => setDateListVisibility(!showDateDropDownList)}
        style={styles.header}
        testID="campaignDates"
      >
        <RoleText style={styles.selected}>{selected.name}</RoleText>
        {hasChoice && <Chevron color={COLORS.purple2} size={20} />}
      </PressArea>
      {hasChoice && showDateDropDownList && (
        <ScrollView accessibilityRole="radiogroup" nestedScrollEnabled style={styles.list}>
          {entries.map(({ id, name }) => (
            <PressArea
              key={id}
              accessibilityRole="radio"
              accessibilityState={{ checked: id === selectedIndex }}
              onPress={() => choose(id)}
              style={styles.entry}
              testID={`campaignDates_${id}`}
            >
              <RoleText style={[styles.name, id === selectedIndex && styles.selected]}>{name}</RoleText>
            </PressArea>
          ))}
        </ScrollView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', columnGap: 4, minHeight: 40 },
  selected: { color: COLORS.purple2 },
  list: { height: 150, borderWidth: 1, borderColor: ROLES.light.line, borderRadius: 8 },
  entry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  name: { fontSize: 10 },
});
