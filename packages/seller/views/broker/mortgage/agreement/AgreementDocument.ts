import type { TextStyle } from 'react-native';
import type { KitImageSource } from '@tavreno/common/ui/images/KitImage';

export type TextDefaults = Pick<
  TextStyle,
  'fontSize' | 'lineHeight' | 'fontFamily' | 'fontWeight' | 'letterSpacing' | 'color'
>;

/** "lg", "sm", or anything else for what lies between. */
type SizeToken = string;

export interface TextNodeStyle {
  readonly defaults?: TextDefaults;
  readonly size?: SizeToken;
  readonly underlined?: boolean;
  readonly align?: TextStyle['textAlign'];
  readonly marginVertical?: number;
  readonly width?: number;
  readonly italics?: boolean;
  readonly color?: string;
}

export interface ImageNodeStyle {
  readonly size?: SizeToken;
  readonly marginVertical?: number;
}

/** In a text, **what stands between stars** is emphasised, and {{a name}} is one of the partner’s own details. */
export type AgreementNode =
  | (TextNodeStyle & { readonly kind: 'text'; readonly text: string })
  | (ImageNodeStyle & { readonly kind: 'image'; readonly source: KitImageSource; readonly name: string })
  | (TextNodeStyle & {
      readonly kind: 'list';
      /** Of the markers, as `getListIndices` takes it. */
      readonly start?: string;
      readonly prefix?: string;
      readonly suffix?: string;
      readonly items: readonly string[];
    });

export interface AgreementDocument {
  readonly data: readonly AgreementNode[];
  /** What every text begins with. */
  readonly defaults: TextDefaults;
}
