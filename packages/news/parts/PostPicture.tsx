import { useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { NEWS_ICONS } from '../NEWS_ICONS';

/** An article's picture, or the news' own when it has none or it can't be had. */
export const PostPicture = ({ url, style }: { url: string; style: StyleProp<ImageStyle> }) => {
  const [lostUrl, setLostUrl] = useState('');
  const isThere = url !== '' && url !== lostUrl;
  return (
    <KitImage
      cacheImage
      onError={() => setLostUrl(url)}
      resizeMode="cover"
      source={isThere ? url : NEWS_ICONS.defaultNewsIcon}
      style={[{ backgroundColor: COLORS.paleGrey }, style]}
    />
  );
};
