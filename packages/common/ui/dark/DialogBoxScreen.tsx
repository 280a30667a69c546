import type { ReactNode } from 'react';
import { useEffect } from 'react';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { DialogBox } from './DialogBox';

interface DialogBoxScreenProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack' | 'addListener'>;
  route: {
    params: {
      title?: string;
      view: ReactNode;
      /** Called once when the dialog goes, however it was closed. */
      onCloseWebView?: () => void;
    };
  };
}

/** A `DialogBox` as a route, for a screen that has a view to show. */
export const DialogBoxScreen = ({ navigation, route }: DialogBoxScreenProps) => {
  const { title, view, onCloseWebView } = route.params;
  useEffect(
    () => navigation.addListener('beforeRemove', () => onCloseWebView?.()),
    [navigation, onCloseWebView],
  );
  return <DialogBox onCloseModal={() => navigation.goBack()} title={title} view={view} />;
};
DialogBoxScreen.options = { gestureEnabled: false, headerBackButtonDisplayMode: 'minimal' } as const;
