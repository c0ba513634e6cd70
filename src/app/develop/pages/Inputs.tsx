/*
 * Stacks the samples of inputs, controls, toasts, headers and texts in one form container, so that
 * they are tried together in the same scrolling and keyboard surroundings as a form.
 */
import { FormContainer } from '@/ui/inputs/FormContainer';

import { AmountForm } from './inputs/AmountForm';
import { AmountInputs } from './inputs/AmountInputs';
import { Controls } from './inputs/Controls';
import { FormInputs } from './inputs/FormInputs';
import { Headers } from './inputs/Headers';
import { Texts } from './inputs/Texts';
import { Toasts } from './inputs/Toasts';

export const Page = () => (
  <FormContainer>
    <AmountInputs />
    <AmountForm />
    <FormInputs />
    <Controls />
    <Toasts />
    <Headers />
    <Texts />
  </FormContainer>
);
