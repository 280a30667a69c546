import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { KitImage } from '../../ui/images/KitImage';
import { PressArea } from '../../ui/buttons/PressArea';
import type { Hook } from './PocCardHookActions';

/** What a press does; the bundle that shows the hooks knows how a link of its own is opened. */
export interface HookPress {
  /** Told first, with the link or without one. */
  onPress?: (url?: string) => void;
  openLink: (url: string) => void;
}

/** How a row of hooks is placed and shaped by the screen that shows it. */
export interface HookLook {
  containerStyle?: Omit<ViewStyle, 'marginHorizontal'> & { marginHorizontal?: number };
  imgStyle?: ImageStyle;
}

interface HookBannerProps extends HookPress {
  hook: Hook;
  /** The picture can't be had. */
  onLost: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  imgStyle?: StyleProp<ImageStyle>;
}

export const HookBanner = ({
  hook,
  onPress,
  openLink,
  onLost,
  disabled,
  style,
  imgStyle,
}: HookBannerProps) => {
  const { title, contentUrl, redirectionUrl } = hook;
  const press = (): void => {
    onPress?.(redirectionUrl);
    if (redirectionUrl) openLink(redirectionUrl);
  };
  return (
    <PressArea
      accessibilityLabel={title || 'Offer'}
      activeOpacity={0.8}
      debounceTime={500}
      disabled={disabled}
      onPress={press}
      style={style}
    >
      <KitImage cacheImage source={contentUrl} onError={onLost} style={imgStyle} />
    </PressArea>
  );
};
