import { Disclaimers } from './disclaimers';
import { Titles } from './titles';

export default function Texts() {
  return (
    <>
      <Titles />
      <Disclaimers />
    </>
  );
}
