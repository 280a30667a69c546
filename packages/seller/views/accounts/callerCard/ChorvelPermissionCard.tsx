/*
 * Presents the offer of the caller card and runs the request for its permissions when the button
 * is pressed. The result goes to the owner of the card through a callback; the card itself neither
 * stores it nor closes anything. That lets the same card stand in the settings and in a modal,
 * where a second button to put it off appears if a handler is given.
 */
import { useState } from 'react';
import PhoneIncoming from 'lucide-react-native/icons/phone-incoming';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { askForCallerCard } from './askForCallerCard';

const { CALLER_CARD_TITLE, CALLER_CARD_TEXT, CALLER_CARD_ALLOW, CALLER_CARD_LATER, ALLOW_PERMISSION_TEXT } =
  SELLER_CONSTANTS;

interface ChorvelPermissionCardProps {
  /** Told what came of it. */
  setUserDataForChorvelr: (isGranted: boolean) => void;
  /** Somebody may put it off, where it has come by itself. */
  onLater?: () => void;
}

/** Offers brokers to see which lead is calling. */
export const ChorvelPermissionCard = ({ setUserDataForChorvelr, onLater }: ChorvelPermissionCardProps) => {
  // Covers the whole request, from the press until the last permission question is settled.
  const [isBusy, setBusy] = useState(false);
  const ask = async (): Promise<void> => {
    setBusy(true);
    const isGranted = await askForCallerCard();
    setBusy(false);
    // Reported last, after the card's own state is settled, because the owner may take the card
    // away in response: the modal hides itself at this point. A refusal is reported too, as false.
    setUserDataForChorvelr(isGranted);
  };
  return (
    <View style={styles.card} testID="callerCard">
      <View style={styles.sign}>
        <PhoneIncoming color={ROLES.light.accent} size={28} />
      </View>
      <RoleText kind="heading" style={styles.centred}>
        {CALLER_CARD_TITLE}
      </RoleText>
      <RoleText style={styles.centred} tone="quiet">
        {CALLER_CARD_TEXT}
      </RoleText>
      <PrimaryButton
        isBusy={isBusy}
        onPress={() => void ask()}
        style={styles.button}
        testID="allowCallerCard"
        title={CALLER_CARD_ALLOW}
      />
      <RoleText kind="note" style={styles.centred} tone="quiet">
        {ALLOW_PERMISSION_TEXT}
      </RoleText>
      {onLater && (
        <PressArea onPress={onLater} style={styles.later} testID="laterCallerCard">
          <RoleText kind="button" tone="accent">
            {CALLER_CARD_LATER}
          </RoleText>
        </PressArea>
      )}
    </View>
  );
};

/**
 * The radius of 28 is half of the 56 by 56 sign, which makes it a circle. The minimum height of 44
 * keeps the bare text of the later button easy to hit.
 */
const styles = StyleSheet.create({
  card: { rowGap: 8 },
  sign: {
    alignSelf: 'center',
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: ROLES.light.tint,
  },
  centred: { textAlign: 'center' },
  button: { marginTop: 8 },
  later: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
