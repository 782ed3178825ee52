import { HELP_LINKS } from '@/settings/company';

export const TERMS_AND_CONDITIONS = HELP_LINKS.termsAndConditions;
export const DEMAT_HOW_TO = HELP_LINKS.dematHowTo;
export const findMyPanURL = HELP_LINKS.findMyPan;
export const findMyDematURL = HELP_LINKS.findMyDemat;
export const whatIsCML = HELP_LINKS.whatIsCML;
