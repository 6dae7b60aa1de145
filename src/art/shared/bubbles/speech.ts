import { pictures } from '../../../library/index.ts';

pictures({ textbox: ['_43_1', -121, -62.8, { scale: 0.559 }] });
