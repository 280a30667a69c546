/*
 * Shows three reasons to sign up and, below them, two ways on: Truecaller, or typing a number. The
 * card holds no state of its own. `login` says whether something is under way, which blocks both
 * buttons so that a second attempt can't start beside the first, and turns the first one into a
 * loader. The request for the Truecaller profile is passed to `logInByTruecaller` as a function,
 * so it is the login that starts it.
 */
import Home from 'lucide-react-native/icons/house';
import Users from 'lucide-react-native/icons/users';
import Wallet from 'lucide-react-native/icons/wallet';
import { StyleSheet, View } from 'react-native';
import type { FlipLogin } from '@tavreno/common/domain/accounts/gateway/useFlipLogin';
import { TruecallerModule } from '@tavreno/common/platform/TruecallerModule';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { LoginInfoRow } from './LoginInfoRow';

/**
 * Typing a number is left to the caller, so this card needn't know which card comes next.
 */
interface SellerSignInCardProps {
  login: Pick<FlipLogin, 'isBusy' | 'logInByTruecaller'>;
  /** To a number that is typed. */
  onNext: () => void;
}

/**
 * The order here is the order on the screen and of the entrance: the rows start after 100, 200 and
 * 300 milliseconds. `mainText` is also the React key, so two reasons mustn't share a title.
 */
const BENEFITS = [
  { image: Home, mainText: 'Post your property for free', subText: 'It takes two minutes' },
  { image: Users, mainText: 'Meet buyers and tenants', subText: 'They write to you, and you choose' },
  { image: Wallet, mainText: 'Pay no brokerage', subText: 'Owners deal with people directly' },
];
const TRUECALLER_BLUE = '#0087ff';

/** Lets Truecaller say whose phone it is, or its owner type their number. */
export const SellerSignInCard = ({ login, onNext }: SellerSignInCardProps) => (
  <View style={styles.card} testID="signInChoice">
    {BENEFITS.map((info, index) => (
      <LoginInfoRow key={info.mainText} delay={100 * (index + 1)} info={info} isSeller />
    ))}
    <View style={styles.buttons}>
      <ActionButton
        activityIndicatorColor={COLORS.white}
        backgroundColor={TRUECALLER_BLUE}
        containerStyle={styles.button}
        disabled={login.isBusy}
        isLoader={login.isBusy}
        onPress={() => login.logInByTruecaller(() => TruecallerModule.requestTrueProfile())}
        testID="loginTruecaller"
        title="Continue with Truecaller"
        titleStyle={TEXT_STYLES.button}
      />
      <View style={styles.divider}>
        <View style={styles.line} />
        <RoleText kind="note" tone="quiet">
          or
        </RoleText>
        <View style={styles.line} />
      </View>
      <ActionButton
        backgroundColor={COLORS.white}
        containerStyle={[styles.button, styles.manual]}
        disabled={login.isBusy}
        onPress={onNext}
        testID="loginManually"
        title="Use my phone number"
        titleColor={ROLES.light.success}
        titleStyle={TEXT_STYLES.button}
      />
    </View>
  </View>
);

/**
 * In the divider both lines have `flex: 1`, so they share equally the width that the word between
 * them leaves.
 */
const styles = StyleSheet.create({
  card: { width: '100%', padding: 25, rowGap: 20 },
  buttons: { marginTop: 12, rowGap: 14 },
  button: { width: '100%', height: 48, borderRadius: 10 },
  manual: { borderWidth: 1, borderColor: '#00db7f' },
  divider: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  line: { flex: 1, height: 1, backgroundColor: ROLES.light.line },
});
