/*
 * Turns a fixed list of customer quotes into testimonials for fixed deposits. The stories hold
 * text alone; the picture addresses are worked out on each call from the Urls passed in, so the
 * list itself depends on no host.
 */
import type { FdTestimonial } from '@/api/FdService';
import type { Urls } from '../urls';

const STORIES = [
  {
    name: 'Sudha Ramanathan',
    profile: 'Retired teacher, Chennai',
    desc: 'My pension goes into the bank, my savings into three FDs that pay me every month. Booking them took less time than one visit to the branch.',
  },
  {
    name: 'Harpreet Gill',
    profile: 'Shop owner, Ludhiana',
    desc: 'I compared eight banks on one page and saw at once that mine paid the least.',
  },
  {
    name: 'Nikhil Deshpande',
    profile: 'Software engineer, Pune',
    desc: 'The receipt came by e-mail the next morning, directly from the bank. That settled my doubts.',
  },
  {
    name: 'Farida and Yusuf Contractor',
    profile: 'Saving for their daughter, Mumbai',
    desc: 'We put a little aside each quarter, always with another bank, so that all of it stays insured.',
  },
  {
    name: 'Lalita Borah',
    profile: 'Nurse, Guwahati',
    desc: 'I had to withdraw one FD early. The money was in my account two days later, with the interest until then.',
  },
];

/**
 * The picture's file name comes from the story's name: lower case, with each space turned into a
 * hyphen, so a name of four words gets three hyphens. Changing a name therefore also changes which
 * file under logos/ is asked for.
 */
export const testimonials = ({ picture }: Urls): FdTestimonial[] =>
  STORIES.map((story) => ({
    ...story,
    image: picture(`logos/${story.name.toLowerCase().replaceAll(' ', '-')}.png`),
  }));
