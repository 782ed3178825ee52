import { useState } from 'react';
import { watchSignOut } from '@/http/signOutWatch';
import { SUCCESS_MS } from './step';

/** The success sheet of a step that decides only afterwards where to go. */
export function useSuccessSheet() {
  const [modalVisible, setModalVisible] = useState(false);

  /** Resolves when the sheet's time is up: with false if the user has signed out meanwhile. */
  async function showSuccess(): Promise<boolean> {
    const hasSignedOut = watchSignOut();
    setModalVisible(true);
    await new Promise((resolve) => setTimeout(resolve, SUCCESS_MS));
    return !hasSignedOut();
  }

  const requestClose = () => setModalVisible(false);
  return { showSuccess, sheetProps: { modalVisible, duration: SUCCESS_MS, requestClose } };
}
