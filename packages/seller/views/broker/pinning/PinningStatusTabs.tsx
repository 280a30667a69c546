/*
 * Renders a sideways scrolling row of tags, one for each pinning status, with the number of
 * pinnings in it. The counts come from the store, and nothing is requested here. The parent holds
 * the chosen status and gets the pressed one through setStatus.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { NPPinningSelector } from '../../packages/broker/npPinningDetails';
import { parsePinningStatusTabs } from '../../listings/details/parsePinningStatusTabs';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import { Tag } from './Tag';

interface PinningStatusTabsProps {
  status: string;
  setStatus: (status: string) => void;
}

/** Which of a package’s pinnings are shown. */
export const PinningStatusTabs = ({ status: chosen, setStatus }: PinningStatusTabsProps) => {
  // parsePinningStatusTabs decides which tabs appear and in which order. Its status serves as
  // React key, as value and as text, so each has to occur once; a status ACTIVE with a count of 3
  // reads 'ACTIVE (3)'.
  const counts = useSellerSelector(NPPinningSelector.getNpPinningStatusCounts);
  return (
    <View style={styles.top}>
      <RoleText kind="heading" style={styles.title}>
        {PINNING_TEXTS.YOUR_PINNINGS}
      </RoleText>
      <ScrollView
        accessibilityRole="radiogroup"
        contentContainerStyle={styles.tabs}
        horizontal
        showsHorizontalScrollIndicator={false}
      >
        {parsePinningStatusTabs(counts).map(({ status, count }) => (
          <Tag
            key={status}
            onPinningPressed={setStatus}
            pinningValue={status}
            selectDuration={chosen}
            text={`${status} (${count})`}
          />
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  top: { rowGap: 12, paddingVertical: 16 },
  title: { paddingHorizontal: 16 },
  tabs: { columnGap: 8, minHeight: 40, paddingHorizontal: 16 },
});
