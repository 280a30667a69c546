/*
 * Draws one bought package as a radio card with its title, its validity, its add-ons and, if there
 * is one, the obstacle. It holds no state: the parent says whether it is chosen and reacts to the
 * press.
 */
import Circle from 'lucide-react-native/icons/circle';
import CircleDot from 'lucide-react-native/icons/circle-dot';
import { StyleSheet, View } from 'react-native';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { BoughtPackage } from '../owner/BoughtPackage';
import { getPackageTitleName } from '../packageTitles';

interface PackageChoiceProps {
  item: BoughtPackage;
  isChosen: boolean;
  onPress: () => void;
  /** Why the listing can’t have it. */
  obstacle?: string;
}

/** A bought package, to be chosen among others. */
export const PackageChoice = ({ item, isChosen, onPress, obstacle = '' }: PackageChoiceProps) => {
  const Icon = isChosen ? CircleDot : Circle;
  // A missing or null list of add-ons counts as empty. Names are upper-cased because titles are
  // looked up by upper-case names.
  const addOns = (item.addOns ?? []).map(({ packageName = '' }) =>
    getPackageTitleName(packageName.toUpperCase()),
  );
  const days = numberOf(item.validity);
  // Parts that don't apply become false and are filtered out. A validity of 30 with two add-ons A
  // and B reads '30 days · With A, B'; 0 days and no add-ons leave no line at all.
  const facts = [days > 0 && `${days} days`, addOns.length > 0 && `With ${addOns.join(', ')}`].filter(
    Boolean,
  );
  // An empty obstacle means free to choose. Otherwise the press is disabled and screen readers are
  // told so too, while the card stays visible to give the reason.
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen, disabled: obstacle !== '' }}
      disabled={obstacle !== ''}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen]}
      testID="packageChoice"
    >
      <Icon color={isChosen ? ROLES.light.accent : ROLES.light.quiet} size={20} />
      <View style={styles.texts}>
        <RoleText accessibilityRole="none" kind="heading" tone={obstacle ? 'quiet' : 'text'}>
          {getPackageTitleName(item.packageName?.toUpperCase())}
        </RoleText>
        {facts.length > 0 && (
          <RoleText kind="note" tone="quiet">
            {facts.join(' · ')}
          </RoleText>
        )}
        {obstacle !== '' && (
          <RoleText kind="note" tone="danger">
            {obstacle}
          </RoleText>
        )}
      </View>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    columnGap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 12,
    backgroundColor: ROLES.light.card,
  },
  chosen: { borderColor: ROLES.light.accent },
  texts: { flex: 1, rowGap: 4 },
});
