/*
 * Shows a small round face that opens a tooltip naming the person in charge, with the same
 * sentence serving as the tooltip's content and its label.
 */
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { InfoTooltip } from './InfoTooltip';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';

interface SubBrokerBadgeProps {
  /**
   * A missing or empty `imageUrl` gives the icon instead. Otherwise the first "version" in it
   * becomes "thumb", as in "a/version/b.jpg" to "a/thumb/b.jpg"; an address without that word is
   * used unchanged.
   */
  person: { readonly name: string; readonly imageUrl?: string };
  onShow: () => void;
}

/** Who of a broker’s team looks after it. */
export const SubBrokerBadge = ({ person: { name, imageUrl }, onShow }: SubBrokerBadgeProps) => {
  const content = `${SELLER_CONSTANTS.MANAGED_BY_SUB_BROKER} ${name}`;
  return (
    <InfoTooltip content={content} label={content} onShow={onShow} testID="subBroker">
      <View style={styles.face}>
        {imageUrl ? (
          <KitImage source={imageUrl.replace('version', 'thumb')} style={styles.picture} />
        ) : (
          <UserRound color={ROLES.light.accent} size={14} />
        )}
      </View>
    </InfoTooltip>
  );
};

/**
 * A radius of 11, half of 22, makes the circle, and `overflow` cuts the picture to it.
 */
const styles = StyleSheet.create({
  face: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    overflow: 'hidden',
    backgroundColor: ROLES.light.tint,
  },
  picture: { width: '100%', height: '100%' },
});
