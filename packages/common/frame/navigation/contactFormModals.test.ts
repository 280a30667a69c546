/*
 * Checks which registered form a call reaches, with a new registry in each test so that no form
 * carries over. The forms are fakes that only remember whether they are open.
 */
import { Platform } from 'react-native';
import { createContactFormModals } from './contactFormModals';

const contactForm = () => {
  let visible = false;
  return {
    openModal: jest.fn(() => {
      visible = true;
    }),
    closeModal: jest.fn(() => {
      visible = false;
    }),
    getIsCRFModalVisible: () => visible,
  };
};

// Gives Platform.OS its former value back after the table below has replaced it.
afterEach(() => jest.restoreAllMocks());

test('the form registered last answers, and a popped one gives way to the one before', () => {
  const modals = createContactFormModals();
  const [main, second] = [contactForm(), contactForm()];
  modals.openCrfModal();
  expect(modals.isCRFModalVisible()).toBe(false);

  modals.setCrfRef(main);
  modals.setCrfRef(second, 'second');
  modals.openCrfModal({ source: 'detail' });
  expect(second.openModal).toHaveBeenCalledWith({ source: 'detail' });
  expect(main.openModal).not.toHaveBeenCalled();
  expect(modals.isCRFModalVisible()).toBe(true);

  // An empty reference under a name already taken is ignored, so second keeps its place on top.
  modals.setCrfRef(null);
  expect(modals.getCrfRef()).toBe(second);
  // Registering again moves main to the end of the order, and so on top of second.
  modals.setCrfRef(main);
  expect(modals.getCrfRef()).toBe(main);
  modals.popCrfRef();
  expect(modals.getCrfRef()).toBe(second);
});

test('a name registered before its form hides the other forms until it is popped', () => {
  const modals = createContactFormModals();
  const main = contactForm();
  modals.setCrfRef(main);
  // The entry holds no form yet but is the last one, so the call ends there and does not fall
  // through to main.
  modals.setCrfRef(undefined, 'next');
  modals.openCrfModal();
  expect(main.openModal).not.toHaveBeenCalled();
  modals.popCrfRef('next');
  expect(modals.getCrfRef()).toBe(main);
});

test.each([
  ['android', 0],
  ['ios', 500],
] as const)('on %s the form on top opens %i ms after the old one closed', (os, delay) => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', os);
  const modals = createContactFormModals();
  const [leaving, arriving] = [contactForm(), contactForm()];
  let openedAt = 0;
  arriving.openModal.mockImplementation(() => {
    openedAt = Date.now();
  });
  const closedAt = Date.now();

  modals.setCrfRef(leaving);
  modals.reOpenCrfModal({ source: 'detail' });
  expect(leaving.closeModal).toHaveBeenCalledWith({ source: 'detail' });
  // The form is looked up when the timer fires, not when reopening was asked for, so the one
  // registered in between opens.
  modals.setCrfRef(arriving, 'arriving');
  expect(arriving.openModal).not.toHaveBeenCalled();

  jest.runAllTimers();
  expect(arriving.openModal).toHaveBeenCalledWith({ source: 'detail' });
  expect(openedAt - closedAt).toBe(delay);
  expect(leaving.openModal).not.toHaveBeenCalled();
});
