/*
 * Draws a picture, a heading, a text and one button for somebody who posts as an owner without
 * being one. PreLoginWebViewScreen puts it into the shared modal when the page reports this. The
 * button doesn't navigate directly: it hides the modal and hands over the navigation as whenGone,
 * so both go through the modal's own closing.
 */
import Store from 'lucide-react-native/icons/store';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { hideModal } from '../../shared/modalBox';
import { navigateToRequiredScreenSeller } from '../../shared/navigateToRequiredScreenSeller';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { POSING_AS_OWNER, GO_TO_SELLER_POST, SELLER_DASHBOARD_GO } = SELLER_CONSTANTS;

/** For an agent or a builder who posts as an owner does. It stands in the one bottom panel. */
export const PosingAsOwnerPopup = () => (
  <View style={styles.content}>
    <View style={styles.picture}>
      <Store color={ROLES.light.accent} size={56} strokeWidth={1.5} />
    </View>
    <BaseText look={styles.heading}>{POSING_AS_OWNER}</BaseText>
    <BaseText look={styles.text}>{GO_TO_SELLER_POST}</BaseText>
    <AppButton
      containerStyle={styles.button}
      onPress={() => hideModal({ whenGone: navigateToRequiredScreenSeller })}
      title={SELLER_DASHBOARD_GO}
    />
  </View>
);

/**
 * The content brings its own card colour and rounded top corners. The picture's frame is 118 by 86
 * around an icon of 56, which leaves 31 at each side and 15 above and below.
 */
const styles = StyleSheet.create({
  content: {
    rowGap: 12,
    paddingTop: 40,
    paddingHorizontal: 20,
    paddingBottom: 32,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: ROLES.light.card,
  },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: 118,
    height: 86,
    borderRadius: 16,
    backgroundColor: ROLES.light.tint,
  },
  heading: { ...TEXT_STYLES.heading, textAlign: 'center', color: ROLES.light.text },
  text: { ...TEXT_STYLES.body, textAlign: 'center', color: ROLES.light.quiet },
  button: { marginTop: 8 },
});
