/*
 * Shows a seller's picture, a badge on it for a paid profile, and the texts that the caller lists.
 * What it shows comes from the seller store through selectors, so it follows changes there and
 * keeps no copy. With `showEditText` there are two ways out, the picture to the profile and the
 * text to the edit page, and both call `onEdit` before they navigate. Without it the picture gets
 * no press handler and no edit text is drawn.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { MaybePressArea } from '@tavreno/common/ui/buttons/MaybePressArea';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { ProfilePicture } from './ProfilePicture';
import { useSellerSelector } from './state/useSellerSelector';
import { UserSelectors } from './UserSelectors';
import { useSellerNavigation } from './useSellerNavigation';
import { getThumbnail } from './getThumbnail';

/**
 * Every member needs a text in `useFields`, whose record type makes a forgotten one a type error.
 */
type Field = 'NAME' | 'PACKAGES' | 'PHONE_NUMBER';

interface ProfileDetailsHeaderProps {
  style?: StyleProp<ViewStyle>;
  /** Its picture leads to the profile, and a text beside it to where it is edited. */
  showEditText?: boolean;
  /**
   * Also their order from top to bottom. The field is the React key, so each should be listed
   * once.
   */
  userDataFieldOrder: readonly Field[];
  /** Before either opens. */
  onEdit?: () => void;
}

/**
 * The badge's place is worked out from it: 56 / 1.5 puts it about 37 from the top, near the lower
 * edge.
 */
const PICTURE = 56;

/**
 * Reads all three values on each render, whichever are shown. Hooks must run in the same number
 * and order, which calls inside the caller's list couldn't ensure. An empty name also falls back
 * to "Your profile", because `||` is used.
 */
const useFields = (): Readonly<Record<Field, string>> => ({
  NAME: useSellerSelector(UserSelectors.getUserName) || 'Your profile',
  PACKAGES: useSellerSelector(UserSelectors.getIsPaidProfile) ? 'With a package' : 'Without a package',
  PHONE_NUMBER: useSellerSelector(UserSelectors.getUserPhoneNos),
});

const EditText = ({ onPress }: { onPress: () => void }) => (
  <PressArea hitSlop={12} onPress={onPress} style={styles.edit} testID="editProfile">
    <Pencil color={ROLES.light.accent} size={18} />
    <RoleText kind="note" tone="accent">
      Edit
    </RoleText>
  </PressArea>
);

/** Who is here. */
export const ProfileDetailsHeader = ({
  style,
  showEditText = false,
  userDataFieldOrder,
  onEdit,
}: ProfileDetailsHeaderProps) => {
  const { navigate } = useSellerNavigation();
  const fields = useFields();
  const picture = useSellerSelector(getThumbnail);
  const isPaid = useSellerSelector(UserSelectors.getIsPaidProfile);
  // Decides where the picture leads: a broker goes to the separate PROFILE route, anybody else to
  // the profile tab inside sellerHome.
  const hasOwnPage = isBroker(useSellerSelector(UserSelectors.getUserType));
  const openProfile = (): void => {
    onEdit?.();
    if (hasOwnPage) navigate('PROFILE');
    else navigate('sellerHome', { screen: 'profileTab' });
  };
  const edit = (): void => {
    onEdit?.();
    navigate('PersonalProfileEdit');
  };
  return (
    <View style={[styles.header, style]}>
      <MaybePressArea
        accessibilityLabel="Your profile"
        onPress={showEditText ? openProfile : undefined}
        testID="openProfile"
      >
        <ProfilePicture picUrl={picture} size={PICTURE} />
        {isPaid && (
          <View style={styles.badge}>
            <BadgeCheck color={ROLES.light.card} fill={ROLES.light.success} size={20} />
          </View>
        )}
      </MaybePressArea>
      <View style={styles.fields}>
        {userDataFieldOrder.map((field) => (
          <RoleText
            key={field}
            kind={field === 'NAME' ? 'heading' : 'note'}
            // A number in two parts is hard to read.
            maxFontSizeMultiplier={field === 'PHONE_NUMBER' ? 1.1 : undefined}
            numberOfLines={2}
            tone={field === 'NAME' ? 'text' : 'quiet'}
          >
            {fields[field]}
          </RoleText>
        ))}
      </View>
      {showEditText && <EditText onPress={edit} />}
    </View>
  );
};

/**
 * The badge is placed absolutely, so it lies over the picture and takes no room in the row. The
 * fields take the width that is left, which keeps the edit text at the right end.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', columnGap: 14 },
  badge: { position: 'absolute', top: PICTURE / 1.5, right: 2, width: 20, height: 25 },
  fields: { flex: 1, rowGap: 2 },
  edit: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', columnGap: 4 },
});
