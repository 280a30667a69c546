/*
 * Runs the whole gallery as a small app: a list of the parts, a screen for the chosen one, and a
 * toast over them. The entries of PARTS become both the rows of the list and the routes of the
 * stack, so adding one there is enough to reach it. The text size is held at the top and handed to
 * the screens through a context, because the navigator creates them and they get no props from
 * here. Redux state comes from the one gallery store.
 */
import { createContext, Fragment, use, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider, useSelector } from 'react-redux';
import { withBackHandler } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { ScreenHeader } from '@tavreno/common/ui/headers/ScreenHeader';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { hideToastComponent } from '@tavreno/common/ui/toasts/toastActions';
import type { ToastState } from '@tavreno/common/ui/toasts/toastV1';
import { ToastView } from '@tavreno/common/ui/toasts/ToastView';
import { TopLayer } from '@tavreno/common/ui/topLayer/TopLayer';
import { FONT_SIZES, setFontSize } from './fontSize';
import { galleryStore } from './galleryStore';
import { PARTS } from './PARTS';

interface ScreenProps {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

/**
 * Shares the route names with the parts, so no part may be called 'list'. It is also where the
 * gallery opens when no part is given.
 */
const LIST = 'list';
/**
 * Created once, outside the components; a new navigator on each render would be a new type to
 * React and would lose the screens and their state.
 */
const Stack = createStackNavigator();
/** A stack that fills the page would let the page scroll in place of its screens. */
const SCREEN_OPTIONS = { headerShown: false, cardStyle: { flex: 1 } };
const FontSize = createContext({ size: 1, next: () => {} });

/**
 * One component serves all parts and finds its own by the route name; a name that isn't in PARTS
 * leaves the title and the page empty. The size is shown as a percentage, so 1 reads 'Aa 100%'. A
 * new size changes the key, which mounts the part afresh: typed text and other state inside it
 * start over.
 */
const PartScreen = withBackHandler(({ route }: ScreenProps) => {
  const { size, next } = use(FontSize);
  const part = PARTS.find(({ name }) => name === route.name);
  return (
    <View style={styles.screen}>
      <ScreenHeader
        headerRightTitle={`Aa ${size * 100}%`}
        headerTitle={part?.title}
        onHeaderRightPress={next}
      />
      {/* Texts take a new size only when they are drawn anew. */}
      <Fragment key={size}>{part && <part.Part />}</Fragment>
    </View>
  );
});

const ListScreen = withBackHandler(({ navigation }: ScreenProps) => (
  <View style={styles.screen}>
    <ScreenHeader headerTitle="The kit" />
    <ScrollView>
      {PARTS.map(({ name, title }) => (
        <PressArea key={name} onPress={() => navigation.navigate(name)} style={styles.row}>
          <BaseText look={styles.title}>{title}</BaseText>
        </PressArea>
      ))}
    </ScrollView>
  </View>
));

/**
 * Hiding is dispatched to the gallery store directly, the same one that the Provider hands to the
 * selector.
 */
const Toast = () => {
  const toast = useSelector(({ toastV1 }: { toastV1: ToastState }) => toastV1);
  return <ToastView onHide={() => galleryStore.dispatch(hideToastComponent())} toast={toast} />;
};

interface KitGalleryProps {
  /** Opens one family directly, by its name. */
  part?: string;
}

/** Every part of the kit in its states, to look at and to try. */
export const KitGallery = ({ part = LIST }: KitGalleryProps) => {
  const [size, setSize] = useState<number>(1);
  const next = (): void => {
    // Takes the first size above the present one and goes back to the first entry after the
    // largest. Were the sizes 1, 1.5 and 2, presses would give 1.5, 2 and then 1 again. This needs
    // FONT_SIZES in rising order.
    const bigger = FONT_SIZES.find((candidate) => candidate > size) ?? FONT_SIZES[0];
    // Set before the state, so the new size is in force by the time the render that setSize causes
    // draws the texts.
    setFontSize(bigger);
    setSize(bigger);
  };
  // The stack reads its initial route when it mounts, so a later change of part doesn't move the
  // gallery. A part opened directly is the first screen, with no list beneath it to go back to.
  return (
    <GestureHandlerRootView style={styles.screen}>
      <Provider store={galleryStore.redux}>
        <FontSize value={{ size, next }}>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <TopLayer>
              <Stack.Navigator initialRouteName={part} screenOptions={SCREEN_OPTIONS}>
                <Stack.Screen component={ListScreen} name={LIST} />
                {PARTS.map(({ name }) => (
                  <Stack.Screen key={name} component={PartScreen} name={name} />
                ))}
              </Stack.Navigator>
              <Toast />
            </TopLayer>
          </NavigationContainer>
        </FontSize>
      </Provider>
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#ffffff' },
  row: { paddingHorizontal: 20, paddingVertical: 16, borderBottomWidth: 1, borderBottomColor: '#ececf2' },
  title: { fontFamily: FONTS.appFont, fontSize: 16, lineHeight: 20, color: '#222222' },
});
