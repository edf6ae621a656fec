/*
 * Gives each component that calls it a string state of its own.
 */
import { useState } from 'react';

export const useOpenedPage = () => useState('');
