import { Disclaimers } from './disclaimers';
import { Figures } from './figures';
import { Titles } from './titles';

export default function Texts() {
  return (
    <>
      <Titles />
      <Figures />
      <Disclaimers />
    </>
  );
}
