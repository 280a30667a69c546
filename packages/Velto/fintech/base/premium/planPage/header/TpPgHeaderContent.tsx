import { View } from 'react-native';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { useTP } from '../../kit/useTP';
import { usePgServiceHeaderContent } from './headerContent';
import { headerStyles as styles } from './headerStyles';

const LIMIT_REACHED =
  'You have utilized your daily limit of Free PG’s contacts! Please upgrade to view more.';

export const TpPgHeaderContent = ({ fromPage = '' }: { fromPage?: string }) => {
  const { state, fromLead } = useTP();
  const { userTitle } = usePgServiceHeaderContent();
  return (
    <View style={styles.content}>
      <BaseText accessibilityRole="header" look={styles.title}>
        {userTitle}
      </BaseText>
      {!state.couponMetaInfo?.length && (
        <BaseText look={styles.text}>
          {fromLead && fromPage !== SOURCES.DEEP_LINKS
            ? LIMIT_REACHED
            : 'Please upgrade to view more contacts'}
        </BaseText>
      )}
    </View>
  );
};
