/*
 * Draws the top row of a package's pinnings: a way back, the title, and how many pinnings are used
 * out of the total. The counts come from the parent and are printed as they are.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { PINNING_TEXTS } from './PINNING_TEXTS';

interface SlotDetailsHeaderProps {
  title: string;
  usedPinning: number;
  totalPinning: number;
}

/**
 * The total is nested inside the text with the used count, so both flow as one line, as in `4/10`,
 * with the total in the smaller kind. A long title is cut after one line, which keeps the row's
 * height steady.
 */
export const SlotDetailsHeader = ({ title, usedPinning, totalPinning }: SlotDetailsHeaderProps) => {
  const navigation = useSellerNavigation();
  return (
    <View style={styles.row}>
      <PressArea accessibilityLabel="Back" hitSlop={12} onPress={() => navigation.goBack()}>
        <ArrowLeft color={ROLES.light.text} size={24} />
      </PressArea>
      <View style={styles.texts}>
        <RoleText kind="heading" numberOfLines={1}>
          {title}
        </RoleText>
        <RoleText testID="pinningsUsed" tone="quiet">
          {`${PINNING_TEXTS.PINNINGS_USED} ${usedPinning}`}
          <RoleText kind="note" tone="quiet">{`/${totalPinning}`}</RoleText>
        </RoleText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16, minHeight: 60, paddingHorizontal: 16 },
  texts: { flex: 1 },
});
