import { useState } from 'react';
import { waitSignedIn } from '@/http/signOutWatch';
import { SUCCESS_MS } from './step';

/** The success sheet of a step that decides only afterwards where to go. */
export function useSuccessSheet() {
  const [modalVisible, setModalVisible] = useState(false);

  /** Resolves when the sheet's time is up: with false if the user has signed out meanwhile. */
  function showSuccess(): Promise<boolean> {
    setModalVisible(true);
    return waitSignedIn(SUCCESS_MS);
  }

  const requestClose = () => setModalVisible(false);
  return { showSuccess, sheetProps: { modalVisible, duration: SUCCESS_MS, requestClose } };
}
