/*
 * Shows which kinds of bills can be paid and offers one button that leads on to the Setu landing
 * screen. The kinds are only pictures with names and can't be pressed, as no bill is chosen here.
 * The button closes the sheet first and navigates from the callback of `hideModal`.
 */
import Droplets from 'lucide-react-native/icons/droplets';
import Flame from 'lucide-react-native/icons/flame';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Tv from 'lucide-react-native/icons/tv';
import Wifi from 'lucide-react-native/icons/wifi';
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { hideModal } from '../modal/showPocModal';
import { billStrings } from './billStrings';

/**
 * `name` is both the label and the React key, so it has to be unique.
 */
const KINDS = [
  { Icon: Lightbulb, name: 'Electricity' },
  { Icon: Flame, name: 'Gas' },
  { Icon: Droplets, name: 'Water' },
  { Icon: Wifi, name: 'Broadband' },
  { Icon: Tv, name: 'TV' },
];

export const PayBillsSheet = () => {
  const { accent, inset } = useRoles();
  // The navigator is looked up inside the callback, not at the press. If there is none by then,
  // the sheet is closed and nothing else happens.
  const goOn = (): void => hideModal(() => getSuiteNavigator()?.navigate('SETU_LANDING_SCREEN'));
  return (
    <View style={styles.sheet} testID="payBills">
      <RoleText kind="title">{billStrings.title}</RoleText>
      <View style={styles.kinds}>
        {KINDS.map(({ Icon, name }) => (
          <View key={name} style={styles.kind}>
            <View style={[styles.mark, { backgroundColor: inset }]}>
              <Icon color={accent} size={20} />
            </View>
            <RoleText kind="note" maxFontSizeMultiplier={1.1} numberOfLines={1} tone="quiet">
              {name}
            </RoleText>
          </View>
        ))}
      </View>
      <RoleText tone="quiet">{otherServicesStrings.payBillsViaCCSubheading}</RoleText>
      <PrimaryButton onPress={goOn} testID="payBillsGoOn" title={billStrings.goOn} />
    </View>
  );
};

/**
 * Five kinds share the row equally. On a width of 360 the padding leaves 312, so about 62 for
 * each, which holds the mark of 44. Its radius of 22 is half of that and makes it a circle.
 */
const styles = StyleSheet.create({
  sheet: { gap: 20, paddingHorizontal: 24, paddingBottom: 24 },
  kinds: { flexDirection: 'row', justifyContent: 'space-between' },
  kind: { flex: 1, alignItems: 'center', gap: 6 },
  mark: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
