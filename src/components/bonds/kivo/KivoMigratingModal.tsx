interface Props {
  kivoType?: string;
  kivoAssetCode?: string;
  modalVisible: boolean;
  setModalVisible(isVisible: boolean): void;
}

export function KivoMigratingModal(_: Props) {
  return null;
}
