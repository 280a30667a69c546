/*
 * Greets the reader of the PG plans. The line beneath gives way once couponMetaInfo has entries.
 * PG_TEXT1 is for those with fromLead set who did not come by a deep link; all others get
 * PG_TEXT2.
 */
import { View } from 'react-native';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { DEFAULT_STRING } from '@tavreno/common/shared/strings/premiumPlanStrings';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { useTP } from '../../kit/useTP';
import { usePgServiceHeaderContent } from './headerContent';
import { headerStyles as styles } from './headerStyles';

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
          {fromLead && fromPage !== SOURCES.DEEP_LINKS ? DEFAULT_STRING.PG_TEXT1 : DEFAULT_STRING.PG_TEXT2}
        </BaseText>
      )}
    </View>
  );
};
