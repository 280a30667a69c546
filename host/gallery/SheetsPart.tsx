import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { setModalRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { BottomModalHandle } from '@tavreno/common/ui/sheets/BottomModal';
import { BottomModal } from '@tavreno/common/ui/sheets/BottomModal';
import { DraggableBottomSheet } from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { ModalBox } from '@tavreno/common/ui/sheets/ModalBox';
import type { ModalBoxOptions } from '@tavreno/common/ui/sheets/modalBoxFunctions';
import { hideModal, showModal } from '@tavreno/common/ui/sheets/modalBoxFunctions';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { AppText } from '@tavreno/common/ui/text/AppText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Example, Examples } from './Examples';

const LOCALITIES = ['Baner', 'Aundh', 'Koregaon Park', 'Viman Nagar', 'Hadapsar', 'Kothrud', 'Wakad'];
const many = Array.from({ length: 5 }, () => LOCALITIES).flat();

const Rows = ({ names, color = '#222222' }: { names: readonly string[]; color?: string }) => (
  <View style={styles.rows}>
    {names.map((name, index) => (
      <SimpleText key={index} style={{ color }} text={name} type={textTypes.regular} />
    ))}
  </View>
);

const boxContent = () => (
  <View style={styles.box}>
    <Rows names={LOCALITIES} />
    <ActionButton onPress={() => hideModal()} title="Close" />
  </View>
);

const renderMany = () => <Rows names={many} />;
const renderHeader = () => (
  <SimpleText fontType="medium" style={styles.header} text="Localities" type={textTypes.large} />
);

const BOXES: Record<string, ModalBoxOptions> = {
  'Modal box': { renderedComponent: boxContent },
  'Dark modal box': {
    renderedComponent: () => <Rows color="#ffffff" names={LOCALITIES} />,
    showDarkTheme: true,
  },
  'Modal box that another one follows': {
    renderedComponent: () => (
      <View style={styles.box}>
        <ActionButton
          onPress={() => showModal({ renderedComponent: boxContent })}
          title="Show the next one"
        />
      </View>
    ),
  },
};

const SheetExample = ({ dark, rows }: { dark: boolean; rows: readonly string[] }) => {
  const sheet = useSheet();
  return (
    <>
      <ActionButton
        buttonType="OUTLINE"
        onPress={() => sheet.open()}
        title={`Sheet, ${dark ? 'dark' : 'light, longer than the screen'}`}
      />
      <Sheet
        dark={dark}
        footer={
          <View style={styles.footer}>
            <PrimaryButton onPress={() => sheet.close('button')} title="Close" />
          </View>
        }
        header={
          <RoleText kind="heading" style={styles.heading}>
            Localities
          </RoleText>
        }
        sheet={sheet}
      >
        <View style={styles.localities}>
          {rows.map((name, index) => (
            <RoleText key={index}>{name}</RoleText>
          ))}
        </View>
      </Sheet>
    </>
  );
};

export const SheetsPart = () => {
  const bottomModal = useRef<BottomModalHandle>(null);
  const [isOpen, setOpen] = useState(false);
  const [closed, setClosed] = useState('Nothing yet');
  const renderFooter = () => (
    <View style={styles.footer}>
      <ActionButton
        onPress={() =>
          bottomModal.current?.closeModal(false, () => showModal({ renderedComponent: boxContent }))
        }
        title="Close, then show the modal box"
      />
    </View>
  );
  return (
    <View style={styles.page}>
      <Examples>
        <Example style={styles.list} title="What was closed last">
          <AppText>{closed}</AppText>
        </Example>
        <Example style={styles.list} title="Press to open one. Sheet is the first choice">
          <SheetExample dark={false} rows={many} />
          <SheetExample dark rows={LOCALITIES} />
          {Object.entries(BOXES).map(([title, options]) => (
            <ActionButton
              key={title}
              buttonType="OUTLINE"
              onPress={() =>
                showModal({
                  ...options,
                  onModalClose: (byUser) => setClosed(`${title}, by ${byUser ? 'the user' : 'a button'}`),
                })
              }
              title={title}
            />
          ))}
          <ActionButton
            buttonType="OUTLINE"
            onPress={() => bottomModal.current?.openModal()}
            title="BottomModal, longer than the screen"
          />
          <ActionButton buttonType="OUTLINE" onPress={() => setOpen(true)} title="DraggableBottomSheet" />
        </Example>
      </Examples>
      <BottomModal
        ref={bottomModal}
        content={renderMany}
        header={renderHeader}
        onClose={(fromOutside) => setClosed(`BottomModal, from outside: ${fromOutside}`)}
        stickyFooter={renderFooter}
      />
      <DraggableBottomSheet
        isModalOpen={isOpen}
        onModalClose={() => {
          setOpen(false);
          setClosed('DraggableBottomSheet');
        }}
        showHeader
      >
        <Rows color={Generic.white100} names={LOCALITIES} />
      </DraggableBottomSheet>
      <ModalBox ref={setModalRef} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { marginHorizontal: 16, rowGap: 12 },
  rows: { paddingHorizontal: 24, paddingVertical: 40, rowGap: 16 },
  box: { padding: 24, paddingTop: 40, backgroundColor: '#ffffff' },
  header: { paddingHorizontal: 24, paddingTop: 36, paddingBottom: 12 },
  heading: { paddingHorizontal: 16, paddingBottom: 12 },
  localities: { paddingHorizontal: 16, rowGap: 16 },
  footer: { padding: 16 },
});
