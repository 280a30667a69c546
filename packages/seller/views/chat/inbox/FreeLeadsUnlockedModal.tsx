/*
 * Tells a seller that a free lead has come and leads them to it. The sheet is open from its first
 * render, so the parent shows it simply by mounting it. The button closes the sheet and hands over
 * the step that selects the matching leads tab, with the lead's type read from the store and the
 * action chosen by the kind of seller.
 */
import Gift from 'lucide-react-native/icons/gift';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { updateLeadsInitialTab, updateLeadsInitialTabRevamp } from '../../leads/leadActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';

const { BUY, RENT } = SELLER_CONSTANTS;

/** The lead that somebody has got for their answers is among the others. */
export const FreeLeadsUnlockedModal = () => {
  const dispatch = useSellerDispatch();
  const sheet = useSheet({ isOpen: true });
  // Only the stored type is lowercased, so `RENT` itself has to stay in lower case. Any type other
  // than rent leads to the `BUY` tab.
  const isRent = useSellerSelector(({ chatExtras }) => chatExtras.freeLeadType.toLowerCase() === RENT);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  // Passed to `sheet.close` as its callback instead of being called beside it, which leaves its
  // timing to the sheet.
  const openLeads = (): void => {
    const tab = { service: isRent ? RENT : BUY, fromFreeLeadsFlow: true };
    // Owners and other sellers have separate actions for the tab; both take the same description
    // of it.
    dispatch(isOwner ? updateLeadsInitialTab(tab) : updateLeadsInitialTabRevamp(tab));
  };
  return (
    <Sheet sheet={sheet}>
      <View style={styles.content} testID="freeLeadUnlocked">
        <View aria-hidden style={styles.picture}>
          <Gift color={ROLES.light.accent} size={40} strokeWidth={1.4} />
        </View>
        <RoleText kind="title" style={styles.text}>
          You’ve got a free lead
        </RoleText>
        <RoleText style={styles.text} tone="quiet">
          Thank you for answering. It is waiting among your leads.
        </RoleText>
        <PrimaryButton
          onPress={() => sheet.close(undefined, openLeads)}
          style={styles.button}
          title="See your leads"
        />
      </View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', rowGap: 8, padding: 16 },
  picture: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 8,
    borderRadius: 40,
    backgroundColor: ROLES.light.tint,
  },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 16 },
});
